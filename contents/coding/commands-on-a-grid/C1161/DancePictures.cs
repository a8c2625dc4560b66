using Command = Tovana.Contents.Coding.C1161.C1161_CommandType;

namespace Tovana.Contents.Coding.C1161;

/// <summary>The moves as pictures: on blocks in colour, on posters only their shadows.</summary>
internal static class DancePictures
{
    private static readonly Color s_shadow = Color.Rgb(0x4A3B78);

    /// <summary>The name of each move, and the moment by which one knows it.</summary>
    private static readonly Dictionary<Command, (string Name, float Moment, string Sign, Color Color)> s_moves = new()
    {
        [Command.Swing] = ("dance", 0.5f, "musical notes", Colors.Pink),
        [Command.Hop] = ("jump", 0.45f, "up arrow", Colors.Blue),
        [Command.Dash] = ("run", 0.2f, "running shoe", Colors.Green),
    };

    public static SkeletonData Dancer => Cast.Zerodavi;

    public static string NameOf(Command move) => s_moves[move].Name;

    public static BlockKind Block(Command move) => new(move, Pose(move, Pictures.Get(s_moves[move].Sign)), s_moves[move].Color);

    public static Picture Shadow(Command move) => Pose(move).Silhouette(s_shadow);

    /// <summary>What has to be danced.</summary>
    public static Picture Poster(Command move) => Picture.Draw($"poster {move}", 190, 230, p =>
    {
        var sheet = Craft.Box(0, 0, 170, 210, 22);
        p.Lift(sheet);
        p.Solid(sheet, Colors.Cream, 7);
        p.Draw(Shadow(move), Rect.Around(new(0, 4), new(176)));
        p.Fill(Shape.Circle(new(0, 92), 8), Colors.Red);
    });

    /// <summary>The same with a sign that says whether it was danced.</summary>
    public static Picture Verdict(Command move, bool isRight) => Picture.Draw($"poster {move}, {isRight}", 240, 270, p =>
    {
        p.Draw(Poster(move), Rect.Around(new(-10, -10), new(190, 230)));
        p.Draw(Things.Button(isRight ? Symbol.Check : Symbol.Close, isRight ? Colors.Green : Colors.Red, 84), Rect.Around(new(74, 88), new(84)));
    });

    private static Picture Pose(Command move, Picture? sign = null) => BlockPictures.Pose(Dancer, s_moves[move].Name, s_moves[move].Moment, sign);
}

using System.Reflection;

namespace Tovana.Modules.Pabbo;

/// <summary>What things do by themselves, a short strip each.</summary>
public static class BehaviourSheet
{
    private const int Moments = 8;
    private const float Cell = 300, Names = 420, Seconds = 0.3f, Step = 1 / 30f;

    private static readonly MethodInfo s_add = typeof(BehaviourSheet).GetMethod(nameof(Add), BindingFlags.Static | BindingFlags.NonPublic)!;

    /// <summary>All that a scene can put on a thing.</summary>
    public static IReadOnlyList<Type> All { get; } =
        [.. typeof(Motion).Assembly.GetTypes().Where(static type => type.IsSubclassOf(typeof(Motion)) && !type.IsAbstract).OrderBy(static type => type.Name)];

    public static Picture Draw(string[] words)
    {
        var (game, motions) = (Game.Current, All.Where(motion => words.Length == 0 || words.Any(word => motion.Name.Contains(word, StringComparison.OrdinalIgnoreCase))).ToArray());
        game.Screen.FixAspect(1f / motions.Length);
        new Node("camera").Add<Camera>(camera => (camera.Size, camera.Background) = (motions.Length * Cell / 2, Color.Rgb(0xCDE7F5)));
        for (var i = 0; i < motions.Length; i++)
            Show(motions[i], new(0, (((motions.Length - 1) / 2f) - i) * Cell));
        var pictures = Enumerable.Range(0, Moments).Select(_ => new Sprite(Look(game))).ToArray();
        return Picture.Draw("behaviours", Names + (Moments * Cell), motions.Length * Cell, p =>
        {
            for (var i = 0; i < Moments; i++)
                p.Draw(pictures[i], new Rect(Names + (i * Cell) - ((Names + (Moments * Cell)) / 2), -motions.Length * Cell / 2, Cell, motions.Length * Cell));
            for (var i = 0; i < motions.Length; i++)
                p.Text(motions[i].Name, new Rect(-(Names + (Moments * Cell)) / 2, (((motions.Length - 1) / 2f) - i - 0.5f) * Cell, Names, Cell), new TextStyle { Size = 34, Color = Colors.Ink });
        });
    }

    /// <summary>A thing that does this, on something that hangs askew.</summary>
    public static Motion Show(Type motion, Vector2 at)
    {
        var holder = new Node("holder") { LocalPosition = new(at, 0), LocalRotation = Quaternion.CreateFromAxisAngle(Vector3.UnitZ, 0.3f) };
        var own = (Motion)s_add.MakeGenericMethod(motion).Invoke(null, [holder.Picture(Pictures.Get("hibiscus"), Vector2.Zero, Cell * 0.55f).Node])!;
        own.ON();
        return own;
    }

    private static T Add<T>(Node thing) where T : Motion, new() => thing.Add<T>();

    /// <summary>The picture of a frame in which everything moves: between two frames all things rest.</summary>
    private static Texture Look(Game game)
    {
        for (var time = 0f; time < Seconds; time += Step)
            game.Step(Step);
        var picture = game.Screen.Capture();
        game.Step(Step);
        return picture.Result;
    }
}

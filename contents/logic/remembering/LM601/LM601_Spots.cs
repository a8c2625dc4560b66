namespace Tovana.Contents.Logic.LM601;

/// <summary>A board with a lamp for each beat, which takes the colour of its drum.</summary>
public sealed class LM601_Spots : Component
{
    private const float Apart = 112, Lamp = 84, Height = 124;

    private static readonly Color s_dark = Color.Rgb(0xE9DFCB);

    private readonly List<SpriteRenderer> _lamps = [];

    /// <param name="hangs">Whether it hangs from the ceiling; else it stands on posts.</param>
    public static LM601_Spots Add(Node parent, int count, Vector2 at, bool hangs, int order)
    {
        var picture = Things.Board((count * Apart) + 50, Height);
        var board = parent.Picture(picture, at, order: order);
        if (!hangs)
            board.OnPosts();
        else
            foreach (var place in Arrange.Row(2, count * Apart * 0.7f))
                board.Node.Picture(s_cord, place + new Vector2(0, s_cord.Size.Y / 2), order: order - 1);
        var spots = board.Node.Add<LM601_Spots>();
        foreach (var place in Arrange.Row(count, Apart))
            spots._lamps.Add(spots.Node.Picture(s_lamp, place, Lamp, order + 1));
        spots.Clear();
        return spots;
    }

    public void Light(int index, Color color)
    {
        _lamps[index].Color = color;
        _lamps[index].Node.Pulse();
    }

    public void Clear() => _lamps.ForEach(static lamp => lamp.Color = s_dark);

    private static readonly Picture s_cord = Picture.Draw("cord of a board", 10, 240, static p => p.Fill(Shape.Box(Rect.Around(default, new(10, 240)), 5), Colors.Wood));

    private static readonly Picture s_lamp = Picture.Draw("lamp of a beat", Lamp, Lamp, static p =>
    {
        p.Fill(Shape.Circle(40), Color.Rgb(0xD8D8D8));
        p.Fill(Shape.Circle(34), Color.White);
    });
}

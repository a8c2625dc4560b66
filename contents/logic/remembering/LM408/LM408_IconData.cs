namespace Tovana.Contents.Logic.LM408;

/// <summary>The signs of a lock.</summary>
public static class LM408_IconData
{
    private const float Size = 100;

    /// <summary>A sign in white, to be coloured.</summary>
    public static Picture Get(IconEnum icon) => Picture.Draw($"sign {icon}", Size, Size, p =>
    {
        switch (icon)
        {
            case IconEnum.Circle:
                p.Stroke(Shape.Circle(30), Color.White, 16);
                break;
            case IconEnum.Triangle:
                p.Stroke(Shape.Rounded(6, new(-34, -28), new(34, -28), new(0, 34)), Color.White, 15);
                break;
            case IconEnum.Cross:
                foreach (var side in new[] { -1, 1 })
                    p.Stroke(Shape.Draw(o => o.Move(-28 * side, -28).Line(28 * side, 28)), Color.White, 17);
                break;
        }
    });
}

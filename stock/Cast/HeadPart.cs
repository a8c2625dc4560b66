namespace Tovana.Stock;

/// <summary>One coloured piece of a head's picture, and what it may be, judged by its size, place and colour.</summary>
internal sealed record HeadPart(Color Color, Shape Shape)
{
    /// <summary>The middle of the picture's grid.</summary>
    public const float Middle = 16;

    private const float LargestEye = 6.5f, EyeRoom = 2.6f;

    public Rect Area { get; } = Shape.Bounds;
    public Vector2 Center => Area.Center;
    public float Light => (Color.R * 0.3f) + (Color.G * 0.59f) + (Color.B * 0.11f);
    public bool IsDark => Light < 0.3f;
    public bool IsInMiddle => MathF.Abs(Center.X - Middle) < 0.8f;
    public bool IsSmall => Area.Width < 12;

    public bool MayBeEye => Light < 0.5f && Middle - Center.X is > 0.8f and < 9 && Area.Width < LargestEye && Area.Height is > 0.9f and < LargestEye;

    /// <summary>Dark or red, and wider than a nose.</summary>
    public bool MayBeMouth => IsInMiddle && IsSmall && Area.Width > Area.Height * 1.15f && (Light < 0.42f || Color.R - Color.G > 0.4f);

    public static Vector2 Mirror(Vector2 point) => point with { X = (2 * Middle) - point.X };

    public bool IsTwinOf(HeadPart other) => other.Color == Color && Vector2.Distance(other.Center, Mirror(Center)) < 1;

    public bool IsPartOfEye(Vector2 eye) => Area.Width < 8 && Area.Height < 7 && Vector2.Distance(Center, eye) < EyeRoom;

    public bool IsBrowOf(Vector2 eye) => Area.Width is > 1.5f and < 6 && Area.Height < 4 && MathF.Abs(Center.X - eye.X) < 2 && Center.Y - eye.Y is > 0.8f and < 5.5f;
}

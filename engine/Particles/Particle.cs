namespace Tovana.Engine;

/// <summary>One of many small things in the air.</summary>
internal record struct Particle
{
    public Vector2 Place;
    public Vector2 Velocity;
    public float Age;
    public float Life;
    public float Size;
    public float Angle;
    public float Spin;

    /// <summary>How many times it has swung from side to side.</summary>
    public float Swing;
    public float SwingPace;

    /// <summary>How many times it has turned over.</summary>
    public float Turn;
    public float Tumble;
    public int Look;
    public Color Color;
}

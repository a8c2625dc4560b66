namespace Tovana.Contents.Math.MM412;

/// <summary>One of the moments of a tale: what a friend says and does there, what it holds, and what lies about.</summary>
internal sealed record Moment(string Line, string Act, Picture? Held, params (Picture Look, Vector2 Middle, float Height)[] Things)
{
    public float HeldHeight { get; init; } = 220;

    /// <summary>What the friend has on its head.</summary>
    public Picture? Hat { get; init; }

    /// <summary>What the friend does in the film while it speaks, with the first of the things.</summary>
    public Action<Storyboard, Actor, Actor>? Does { get; init; }
}

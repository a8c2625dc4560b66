namespace Tovana.Contents.Exp.E0562;

/// <summary>Something that doesn't belong in a computer. It comes near, somebody says what it is, and it goes in its own way.</summary>
public sealed class E0562_Interactive1_Decoy : Component
{
    private const float ComeSeconds = 1, Dusk = 0.5f;

    /// <summary>The keys of what is said about it.</summary>
    public IReadOnlyList<string> lines = [];

    /// <summary>So long one looks at it after each of them.</summary>
    public float breath;

    /// <summary>So much larger it becomes when it is near.</summary>
    public float nearness = 1.5f;

    /// <summary>Whether somebody speaks while it still comes near.</summary>
    public bool isNamedAtOnce;

    /// <summary>Lies over all else meanwhile.</summary>
    public SpriteRenderer shade = null!;

    /// <summary>How it goes.</summary>
    public Func<Node, CancellationToken, Task> way = null!;

    public async Task Play(CancellationToken token)
    {
        Node.Get<SpriteRenderer>()!.SortingOrder = RoomPieces.EffectOrder;
        shade.FadeTo(Dusk, ComeSeconds);
        Node.ScaleTo(nearness, ComeSeconds);
        Node.MoveLocalTo(new Vector2(0, 40), ComeSeconds);
        if (!isNamedAtOnce)
            await Wait.Seconds(ComeSeconds, token);
        foreach (var line in lines)
        {
            await SoundLoader.Say(line, token);
            await Wait.Seconds(breath, token);
        }
        shade.FadeTo(0, ComeSeconds);
        await way(Node, token);
        Node.IsSwitchedOn = false;
    }
}

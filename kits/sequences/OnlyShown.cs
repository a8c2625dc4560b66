namespace Tovana.Modules.Common.Sequences;

/// <summary>Something that only shows what the child looks for. Whoever touches it hears where to choose.</summary>
public sealed class OnlyShown : ClickableObject
{
    /// <summary>The key of what is said then.</summary>
    public string reply = "";

    public static void Add(Node thing, string reply) => thing.Add<OnlyShown>(shown => shown.reply = reply);

    public override void OnPointerClick(PointerEvent pointer)
    {
        if (Interact.Above(Node) is { CanInteract: true })
            SoundLoader.PlayFromKeyIfNonePlaying(reply);
    }

    /// <summary>It is no answer, so it hops like all that isn't one.</summary>
    public override bool CanClick(PointerEvent pointer) => false;
}

namespace Tovana.Modules.Common.Sequences;

/// <summary>Something that only shows what the child looks for, or has found. Whoever touches it, or wants to carry it away, hears where to choose.</summary>
public sealed class OnlyShown : ClickableObject, IPointerUp
{
    /// <summary>The key of what is said then.</summary>
    public string reply = "";

    public static void Add(Node thing, string reply) => thing.Add<OnlyShown>(shown => shown.reply = reply);

    /// <summary>Wherever the finger has gone meanwhile.</summary>
    public void OnPointerUp(PointerEvent pointer) => Reply().Forget();

    public override void OnPointerClick(PointerEvent pointer) { }

    /// <summary>It is no answer, so it hops like all that isn't one.</summary>
    public override bool CanClick(PointerEvent pointer) => false;

    private async Task Reply()
    {
        // What the touch has brought elsewhere is answered there.
        await Wait.NextFrame(Lifetime.Token);
        if (Interact.Above(Node) is { CanInteract: true })
            SoundLoader.PlayFromKeyIfNonePlaying(reply);
    }
}

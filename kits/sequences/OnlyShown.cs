namespace Tovana.Modules.Common.Sequences;

/// <summary>
/// Something that only shows what the child looks for. Whoever carries it to an answer has chosen that one; whoever only touches it, or wants to carry it away,
/// hears where to choose.
/// </summary>
public sealed class OnlyShown : ClickableObject, IPointerUp
{
    /// <summary>The key of what is said then.</summary>
    public string reply = "";

    public static void Add(Node thing, string reply) => thing.Add<OnlyShown>(shown => shown.reply = reply);

    /// <summary>Wherever the finger has gone meanwhile.</summary>
    public void OnPointerUp(PointerEvent pointer)
    {
        if (Game.Input.Events?.NodeAt(pointer.Position)?.FindAbove<ClickableObject>() is { } answer && answer != this && answer.CanClick(pointer))
            answer.OnPointerClick(new PointerEvent { Position = pointer.Position, PressPosition = pointer.Position, PressCamera = pointer.PressCamera });
        else
            Reply().Forget();
    }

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

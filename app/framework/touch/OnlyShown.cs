namespace Tovana.Common.Script.BaseFramework.Touch;

/// <summary>
/// Something that only shows what the child looks for, has found, or needs later. Whoever touches it, or wants to carry it away, hears its
/// line, unless somebody speaks. That is no answer: it hops like all that isn't one, and help for whoever waits comes no later.
/// </summary>
public sealed class OnlyShown : ClickableObject, IPointerUp
{
    private Func<string> _line = static () => "";

    /// <param name="line">The key of what is said then; without one the child hears the task again.</param>
    public static OnlyShown Add(Node thing, string line = "") => Add(thing, () => line);

    /// <summary>The same where that changes.</summary>
    public static OnlyShown Add(Node thing, Func<string> line) => thing.Add<OnlyShown>(shown => shown._line = line);

    /// <summary>Wherever the finger has gone meanwhile.</summary>
    public void OnPointerUp(PointerEvent pointer) => Reply().Forget();

    public override void OnPointerClick(PointerEvent pointer) { }

    public override bool CanClick(PointerEvent pointer) => false;

    private async Task Reply()
    {
        // What the touch has brought elsewhere is answered there.
        await Wait.NextFrame(Lifetime.Token);
        if (Node.FindAbove<ShareData>()?.currentStageData is not StageBase { Interact.CanInteract: true } stage)
            return;
        if (_line() is { Length: > 0 } line)
            SoundLoader.PlayFromKeyIfNonePlaying(line);
        else
            stage.AskAgainIfQuiet();
    }
}

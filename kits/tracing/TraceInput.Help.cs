namespace Tovana.Modules.Assets.Trace;

/// <content>How it helps whoever looks for the handle, or rests on the way.</content>
public sealed partial class TraceInput
{
    /// <summary>Whoever rests so long on the way doesn't go on by itself.</summary>
    private const float RestSeconds = 2;

    private const float CallingSize = 1.35f, CallingSeconds = 0.8f;

    /// <summary>The key of what whoever looks for the handle hears: it waits where the line begins, or where the child has let go of it.</summary>
    public string FromHere => Progress > 0 ? TraceInput_SoundKey.GoOnHere : TraceInput_SoundKey.BeginHere;

    /// <summary>The handle shows itself to a child that looks for the place to begin.</summary>
    /// <param name="line">The key of what is said, unless somebody speaks.</param>
    public void Call(string line)
    {
        TracePainter.BrushObject.Pulse(CallingSize, CallingSeconds, 2);
        SoundLoader.PlayFromKeyIfNonePlaying(line);
    }

    /// <summary>Whoever has come a part of the way, and stops there, is asked to go on, unless somebody speaks already.</summary>
    /// <param name="ask">Says what is still to be done, and may show it.</param>
    public void AsksToGoOn(StageBase stage, NoReactionGuide.GuideDelegate ask) => OnGeometryCancel += () =>
    {
        if (IsFinished || MathF.Abs(Progress - _taken) * GeometryContainer.Length < FirstWay || stage.Interact is not { CanInteract: true })
            return;
        stage.ShowStep(async token =>
        {
            await Wait.NextFrame(token);
            if (SoundManager.Instance.IsPlayingNar)
                return;
            await Wait.Seconds(RestSeconds, token);
            await ask(token);
        });
    };
}

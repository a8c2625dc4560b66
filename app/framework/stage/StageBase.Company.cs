namespace Tovana.Common.Script.BaseFramework.Lecture.Stage;

/// <content>Who waits together with the child.</content>
public partial class StageBase
{
    private const float SecondsToSigh = 6;

    /// <summary>Lets somebody be heard or seen now and then as long as it is the child's turn, and never into what is said. It ends with the stage.</summary>
    protected async Task Sigh(Action sigh)
    {
        while (true)
        {
            var mistakes = StageResult?.wrongCount.Value;
            await Pause(SecondsToSigh);
            // Whoever has just been told why something was wrong needs a moment.
            if (StageResult?.wrongCount.Value == mistakes && Interact is { CanInteractAndNotInteracting: true } && !SoundManager.Instance.IsPlayingNar)
                sigh();
        }
    }
}

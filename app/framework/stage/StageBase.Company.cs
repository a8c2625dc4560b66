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
            await Pause(SecondsToSigh);
            if (Interact is { CanInteractAndNotInteracting: true } && !SoundManager.Instance.IsPlayingNar)
                sigh();
        }
    }
}

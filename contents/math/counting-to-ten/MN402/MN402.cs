/*
 * Runs the touches and the closing show of a counting picture book. A first touch plays the page's
 * sound and the number of friends touched so far; a later one plays other sounds and points to the
 * rest. When the page is complete, timed steps lead through stamp and number to CompleteStage.
 * Sounds are chosen in MN402SoundControl, which reads the current page from this object.
 */
namespace Tovana.Contents.Math.MN402;

/// <summary>Counting to two: each touch is counted, and a stamp shows how many there are.</summary>
public sealed class MN402 : PictureBookEntry
{
    private const float ShovelHeight = 190;

    private readonly MN402SoundControl _soundControl;

    public MN402() => _soundControl = new MN402SoundControl(this);

    /// <summary>
    /// True on the last page only, whose friends were given shovels in OnCreate and therefore dig
    /// when touched.
    /// </summary>
    private bool IsDigging => stageNum == stages.Count;

    protected override void OnCreate()
    {
        base.OnCreate();
        foreach (var friend in stgCharAnis[^1])
            friend.Hold(Pictures.Get("shovel"), ShovelHeight);
    }

    protected override void PlayStageStartSound() => _soundControl.PlayStageStartSound();

    protected override void ShowClickFirst(ClickableObjectInfo info)
    {
        _soundControl.PlayStageCharClickSound();
        // The touched friend must already count as achieved here: a count of 0 would ask for index
        // -1.
        MN402SoundControl.PlayCounterSound(GetCurrentStageItem(clickableObjectInfosList).Count(static other => other.IsGoalAchived()));
        React(info.Ani, IsDigging ? "dig" : "reaction");
    }

    protected override void ShowClickAgain(ClickableObjectInfo info)
    {
        _soundControl.PlayStageCharClickAgainSound();
        React(info.Ani, IsDigging ? "dig" : "reaction2");
        PointToOthers();
    }

    protected override void ShowStageComplete()
    {
        RemoveAllChildrenIn(container);
        // The delays run side by side from the same moment, so the bang comes 0.05 seconds after
        // the stamp starts.
        StartCoroutineWithDelay(1.5f, PlayStamp);
        StartCoroutineWithDelay(1.55f, MN402SoundControl.PlayBangSound);
        StartCoroutineWithDelay(1.85f, ShakeCharacters);
        StartCoroutineWithDelay(2, ShowNumber);
        StartCoroutineWithDelay(3, () => MN402SoundControl.PlayNumberSound(Characters.Count, () =>
        {
            if (stageNum == stages.Count)
                CompleteStage();
            else
                PlayStageClearSound(CompleteStage);
        }));
    }

    protected override void CompleteStage()
    {
        if (stageNum < stages.Count)
            MN402SoundControl.PlayBookMoveSound();
        base.CompleteStage();
    }
}

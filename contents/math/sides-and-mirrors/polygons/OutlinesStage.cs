/*
 * Lets several outlines be traced in any order and wakes the shape behind each one. OnCreate makes
 * a line for every hero and hides the hero; Run only gives the task and shows the first move. From
 * then on the finished lines drive the stage: each calls Wake, and the last one ends the stage.
 */
namespace Tovana.Contents.Math.Polygons;

/// <summary>The outlines of several shapes. The child traces them in any order, and each shape comes to life and is named.</summary>
public sealed class OutlinesStage : StageBase
{
    private const float WakeSeconds = 0.8f;

    public LivingShape[] heroes = [];

    /// <summary>The keys of the task, and of what is said at the end.</summary>
    public string task = "", ending = "";

    private int _traced;

    protected override async Task Run()
    {
        GiveTask(task);
        await ShowNextMove(Visit);
    }

    protected override void OnCreate()
    {
        foreach (var hero in heroes)
        {
            var line = hero.TraceOutline();
            line.Sing(RisingNotes.Scale);
            line.AsksToGoAround();
            line.AsksToGoOn(this, OnNoReactionGuideStart);
            line.OnAllGeometryFinish += () => Wake(hero, line).Forget();
            hero.Node.IsSwitchedOn = false;
        }
    }

    private async Task Wake(LivingShape hero, TraceInput line)
    {
        CloseTurn();
        Hit();
        // Counted before the first await and kept in a local, so that overlapping calls each know
        // their own number. Of three shapes, 1 and 2 go on, and only 3 reaches the ending.
        var traced = ++_traced;
        SoundLoader.PlaySfxFromKey(Polygons_SoundKey.ls402_04_bubblesuccess);
        line.Node.ExFadeActive(false, WakeSeconds);
        hero.Node.ExFadeActive(true, WakeSeconds);
        hero.Node.Pulse(1.15f, WakeSeconds);
        Burst(hero.Node);
        hero.Figure.State.Set(0, "smile", loop: true);
        var name = SoundLoader.PlayFromKey(Polygons_SoundKey.Name(hero.Friend.Corners.Count));
        if (traced < heroes.Length)
        {
            await GoOn(() => Pause(WakeSeconds), WakeSeconds);
            return;
        }
        await Pause(WakeSeconds);
        SoundLoader.PlaySfxFromKey(Polygons_SoundKey.mo617_xylophone_2);
        foreach (var each in heroes)
        {
            each.StandUp();
            each.Figure.State.Set(0, "dance", loop: true);
        }
        // The name has been sounding since before the first pause, so only its rest is waited for:
        // of 2 seconds, 0.8 are over and 1.2 remain.
        await Pause(name - WakeSeconds);
        await Say(ending);
        await Pause(1);
        CompleteStage();
    }
}

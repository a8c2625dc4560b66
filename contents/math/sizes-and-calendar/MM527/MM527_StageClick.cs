namespace Tovana.Contents.Math.MM527.Scripts;

/// <summary>Four months: the friends tell about each, and the child finds its picture among those below the calendar.</summary>
public sealed class MM527_StageClick : MM527_Stage
{
    private const float FlySeconds = 0.5f;

    /// <summary>The months, in their order, and one from another part of the year.</summary>
    public Month[] months = [];
    public Month stray = null!;

    /// <summary>The pictures to choose from: one for each month, and a last one of the stray month.</summary>
    public Node[] quizItemObjList = [];

    /// <summary>The key of what is said at the end.</summary>
    public string ending = "";

    private bool _isExample;

    /// <summary>The hand shows which picture belongs to the first month of the year.</summary>
    protected override bool RepeatsExample => _isExample;

    protected override async Task Run()
    {
        var of = quizItemObjList.Zip(months.Append(stray)).ToDictionary();
        foreach (var (month, picture) in months.Zip(quizItemObjList))
        {
            await Turn(month, isKnown: false);
            _isExample = month.Number == 1;
            task = MM527_SoundKey.Task.Of(month.Number);
            shareData?.MindSet?.Reset();
            TellAndAsk(MM527_SoundKey.Story.Of(month.Number), task, calendar.Node);
            await Find([.. of.Keys.Where(static other => other.IsSwitchedOn)], other => other == picture, other => MM527_SoundKey.Belongs.Of(of[other].Number), static _ => SoundLoader.PlaySfxFromKey(MM527_SoundKey.fail), task);
            SoundLoader.PlaySfxFromKey(MM527_SoundKey.success);
            await Stick(picture, month);
        }
        quizItemObjList[^1].ExFadeActive(false, FlySeconds);
        await Celebrate(ending);
    }

    /// <summary>The picture flies onto the page of its month.</summary>
    private async Task Stick(Node item, Month month)
    {
        bimo.State.PlayOnce("correct");
        vezez.State.PlayOnce("correct");
        foreach (var renderer in item.FindAll<Renderer>())
            renderer.SortingOrder += 50;
        await item.MoveTo(calendar.Node.Position, FlySeconds).Ease(Ease.InOutQuad).Finished(Visit);
        calendar.Reveal(month);
        item.IsSwitchedOn = false;
        sd.successParticle.PlayOnce(calendar.Node.Position);
        await Say(MM527_SoundKey.Name(month));
    }
}

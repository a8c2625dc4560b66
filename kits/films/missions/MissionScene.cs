using Tovana.Common.Script.CommonLecture.Exp.ExpStageState;
using Tovana.Modules.Common.BrovanBase;

namespace Tovana.Modules.Common.Fennik;

/// <summary>
/// A lecture that is a mission. Its films are plays, listed in the order of their numbers; <c>./look E0161_MOV0</c> shows the first one.
/// </summary>
public abstract class MissionScene : Lecture
{
    public sealed override IReadOnlyDictionary<string, Func<Storyboard>> Videos => Films.Index().ToDictionary(film => NameOf(film.Index), static film => film.Item);

    /// <summary>The stories that its films tell.</summary>
    protected abstract IReadOnlyList<Func<Storyboard>> Films { get; }

    /// <param name="cover">The colour between two scenes.</param>
    /// <param name="steps">How many marks the mission has, two or more. The first is lit from the start; the stages light the others with <see cref="ExpStageProgressShareData.SetNextStageProgress"/>.</param>
    /// <param name="coding">Which of them, counted from 1, stand for a stage in which the child codes. While it does, only these are seen.</param>
    protected LectureScene<FennikExpEntry, FennikExpShareData, StageBase> Begin(Color cover, int steps, params IReadOnlyCollection<int> coding)
    {
        var scene = new LectureScene<FennikExpEntry, FennikExpShareData, StageBase>(Code);
        var share = scene.Share;
        share.fader = scene.CoversChanges<FadeStageGroupBase<StageBase>>(cover).fader;
        share.videoPool = VideoScreen.AddPool<ExpVideoPool>(Code);
        share.videoFileLists_1 = [.. Films.Index().Select(film => new FennikVideoSettingData(NameOf(film.Index)))];
        share.stageProgressController = ExpStageProgressController.Add(steps, coding);
        return scene;
    }

    private string NameOf(int film) => $"{Code}_MOV{film}";
}

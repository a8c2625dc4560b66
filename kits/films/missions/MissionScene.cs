namespace Tovana.Modules.Common.Fennik;

/// <summary>
/// A lecture that is a mission. Its films are plays, each a method that writes the story; <c>./look E0161_Calls</c> shows the one of that name.
/// </summary>
public abstract class MissionScene : Lecture
{
    public sealed override IReadOnlyDictionary<string, Func<Storyboard>> Videos => Films.ToDictionary(film => FennikExpShareData.NameOf(Code, film));

    /// <summary>The stories that its films tell, in their order.</summary>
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
        share.videoFileLists_1 = [.. Videos.Keys.Select(static name => new FennikVideoSettingData(name))];
        share.stageProgressController = ExpStageProgressController.Add(steps, coding);
        return scene;
    }
}

namespace Tovana.Common.Script.BaseFramework.Lecture.Scenes;

/// <summary>Makes lectures known to a game, each under its code.</summary>
public static class LectureScenes
{
    /// <summary>Registers a lecture with its sounds. Its scene is built when the lecture is opened.</summary>
    public static void AddLecture<TEntry, TShare, TStage>(
        this Game game, string code, IReadOnlyList<AddressableSoundInfo> sounds, Action<LectureScene<TEntry, TShare, TStage>> build)
        where TEntry : EntryBase<TStage>, new()
        where TShare : ShareData, new()
        where TStage : StageBase
    {
        game.Assets.Add(code, () => new SceneSource(code, _ => build(new LectureScene<TEntry, TShare, TStage>(code))), AssetLabels.Of(code));
        game.Assets.Add(SoundUtils.MakeSoundTableAddress(code), () => new SoundTable(sounds), AssetLabels.Of(code));
    }

    /// <summary>Registers a lecture whose stages need no common class.</summary>
    public static void AddLecture(
        this Game game, string code, IReadOnlyList<AddressableSoundInfo> sounds, Action<LectureScene<BasicEntry, ShareData, StageBase>> build) =>
        game.AddLecture<BasicEntry, ShareData, StageBase>(code, sounds, build);
}

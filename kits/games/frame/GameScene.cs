namespace Tovana.Modules.Common.Fennik;

/// <summary>Begins the scene of a lecture whose stages are rounds of one game.</summary>
public static class GameScene
{
    /// <summary>The music starts with the first round, and a cover of this colour hides the way from each round to the next.</summary>
    public static LectureScene<FennikNormalEntry, TShare, StageBase> Begin<TShare>(string code, Color cover)
        where TShare : FennikNormalShareData, new()
    {
        var scene = new LectureScene<FennikNormalEntry, TShare, StageBase>(code);
        scene.Entry.isStartBgm = true;
        scene.CoversChanges(cover);
        return scene;
    }

    public static LectureScene<FennikNormalEntry, FennikNormalShareData, StageBase> Begin(string code, Color cover) => Begin<FennikNormalShareData>(code, cover);
}

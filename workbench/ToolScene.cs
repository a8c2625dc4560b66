namespace Tovana.SchoolDebug;

/// <summary>A scene in which maintainers try one part of the app. It opens by its code like a lecture, and brings the panel along.</summary>
public abstract class ToolScene : Lecture
{
    /// <summary>What one can try in it.</summary>
    public abstract override string Title { get; }

    protected static void Open<T>(string code, Action<T>? build = null) where T : ToolStage, new()
    {
        DebugManager.Initialize();
        var scene = new LectureScene<BasicEntry, ShareData, StageBase>(code);
        (scene.Share.useMindSet, scene.Share.useHandGuide) = (false, false);
        scene.Stage<T>(stage => build?.Invoke(stage));
    }

    /// <summary>For what lectures leave to their stages: the tool's own entry has a button for it.</summary>
    protected static void OpenWithoutStages<TEntry, TTool>(string code) where TEntry : ToolEntry<TTool>, new() where TTool : ToolStage, new()
    {
        DebugManager.Initialize();
        SceneBasics.Add();
        var entry = new Node(code);
        SceneBasics.AddLoader(entry, code);
        entry.Add<TEntry>();
    }
}

namespace Tovana.Modules.Maps;

/// <summary>A lecture on maps. The sounds of maps are heard without being listed.</summary>
public abstract class MapScene : Lecture
{
    /// <summary>The colour between two maps.</summary>
    protected abstract Color Cover { get; }

    /// <summary>The keys of what is said before the first task.</summary>
    protected abstract string[] WelcomeLines { get; }

    /// <summary>Where the child is welcomed.</summary>
    protected abstract void AddWelcome(Node stage);

    /// <summary>A scene that begins with the welcome.</summary>
    protected LectureScene<BasicEntry, Destinations, StageBase> Begin()
    {
        var scene = new LectureScene<BasicEntry, Destinations, StageBase>(Code);
        scene.CoversChanges(Cover);
        scene.Stage<WelcomeStage>(welcome =>
        {
            welcome.lines = WelcomeLines;
            AddWelcome(welcome.Node);
        });
        return scene;
    }
}

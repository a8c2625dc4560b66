namespace Tovana.Modules.Maps;

/// <summary>A lecture on maps. The sounds of maps are heard without being listed.</summary>
public abstract class MapScene : Lecture
{
    /// <summary>The colour between two maps.</summary>
    protected abstract Color Cover { get; }

    /// <summary>The keys of what is said before the first task, and whether one sees the land from above meanwhile, or those who are there.</summary>
    protected abstract (string Line, bool IsOfTheLand)[] WelcomeLines { get; }

    /// <summary>Who is there, and where.</summary>
    protected abstract void AddWelcome(Node stage);

    /// <summary>The land from above, and which of its places are missing.</summary>
    protected abstract (NumberMap Map, int[] Missing) AddLand(Node stage);

    /// <summary>A scene that begins with the welcome.</summary>
    protected LectureScene<MapEntry, Destinations, StageBase> Begin()
    {
        var scene = new LectureScene<MapEntry, Destinations, StageBase>(Code);
        scene.CoversChanges(Cover);
        scene.Stage<WelcomeStage>(welcome =>
        {
            (welcome.lines, (welcome.map, welcome.missing)) = (WelcomeLines, AddLand(welcome.Node));
            welcome.friends = new Node("friends", welcome.Node);
            welcome.friends.Add<SortingGroup>(static group => (group.SortingLayer, group.SortingOrder) = (SortingLayers.Object, 100));
            AddWelcome(welcome.friends);
        });
        return scene;
    }
}

namespace Tovana.Contents.Math.Seasons;

/// <summary>A landscape in which the child puts figures together.</summary>
public abstract class BuildingScene : OpenWorldScene
{
    /// <summary>A place in the tray in which all looks of a part come in turn.</summary>
    protected static ObjectPair[] Parts<T>(Node stage, IEnumerable<PartLook> looks) where T : FigurePart, new() => [.. looks.Select(look =>
        new ObjectPair(look.Type, look.InTray, () => stage.Picture(look.Picture, default).Node.Add<T>(part => part.look = look)))];

    /// <summary>Something that stands in the landscape.</summary>
    protected static SkeletonRenderer Stand(Node stage, Picture picture, float height) => stage.Figure(Rigs.Prop(picture, height), default);
}

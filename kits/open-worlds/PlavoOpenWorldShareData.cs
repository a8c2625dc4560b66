namespace Tovana.Modules.Common.Plavo.OpenWorld;

/// <summary>What belongs to a landscape: the ground, those who have wishes, the tray, and what moves the camera.</summary>
public sealed class PlavoOpenWorldShareData : ShareData
{
    public PlavoOpenWorldMap openWorldMap = null!;
    public PlavoOpenWorldGuideSystem guideSystem = null!;
    public PlavoCameraScroller cameraScroller = null!;

    /// <summary>The tray; it stands in the stage.</summary>
    public PlavoOpenWorldObjectCreator ObjectCreator { get; set; } = null!;
}

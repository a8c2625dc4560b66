/*
 * Names the home screen as a scene with fixed codes and colour, and ignores completion.
 */
namespace Tovana.Common.Script.Manager.GameData;

/// <summary>The home screen.</summary>
public sealed class HomeDataInfo : SceneDataInfo
{
    public HomeDataInfo() => (courseCode, resourceCode, backgroundColor) = ("HomeMain", "HomeMain", "#FAFFF3");

    public override void SetIsCompletedByClient(bool isComplete) { }
}

using System.Runtime;
using Tovana.Common.Script.BaseFramework.Lecture.Scenes;
using Tovana.Common.Script.Manager.GameData;
using Tovana.Desktop.Host;
using Tovana.Stock;

namespace Tovana.Desktop;

/// <summary>
/// A child waits for the home screen, and most of that time only one core is at work. While the window opens, the others make ready what is
/// read once a run and needed soon after. Whoever needs it earlier waits for it as if it had begun itself.
/// </summary>
internal static class HeadStart
{
    /// <summary>What the start uses: until then memory isn't searched for what could be given back.</summary>
    private const long Needed = 80_000_000;

    public static void Begin()
    {
        Task.Run(static () => Pictures.Get("waving hand"));
        Task.Run(static () => Lectures.All);
        Task.Run(static () => Json.ReadWhole<FamilyRecord>("{}"));
        Task.Run(static () => Json.Write(new UserDataInfo()));
        Task.Run(static () => Json.Copy(LectureLists.Curriculum(null, "")));
        Discretion.CleanUp();
        GC.TryStartNoGCRegion(Needed);
    }

    /// <summary>The start is over.</summary>
    public static void End()
    {
        if (GCSettings.LatencyMode != GCLatencyMode.NoGCRegion)
            return;
        try
        {
            GC.EndNoGCRegion();
        }
        catch (InvalidOperationException)
        {
            // Whoever needed more has ended it already.
        }
    }
}

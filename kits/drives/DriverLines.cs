using static Tovana.Modules.Drives.Driving_SoundKey;

namespace Tovana.Modules.Drives;

/// <summary>What friends call out while they drive.</summary>
/// <param name="Fast">At full speed.</param>
/// <param name="Startled">When something splashes or falls on them.</param>
/// <param name="Backwards">When they back up as fast as they can.</param>
public sealed record DriverLines(string Fast, string Startled = "", string Backwards = "")
{
    /// <summary>Who has none is silent.</summary>
    internal static DriverLines Of(SkeletonData friend) => friend switch
    {
        _ when friend == Cast.Vezo => new(kr_m_mn_13, _3kr_m_mn_01_06, VezoBackwards),
        _ when friend == Cast.Dozo => new(kr_m_py_33_01, Backwards: DozoBackwards),
        _ when friend == Cast.Zerodavi => new(kr_m_pp_07_02, _3kr_m_pp_01_05, ZerodaviBackwards),
        _ when friend == Cast.Vezez => new(kr_m_pc_22_5, _3kr_m_pc_01_06, VezezBackwards),
        _ when friend == Cast.Bimo => new(kr_m_bi_58, _3kr_m_bi_01_05, BimoBackwards),
        _ => new(""),
    };
}

namespace Tovana.Common.Script.BaseFramework.Lecture.Addressable.Sound;

/// <summary>What friends call out. Each has its own words for it, which stand in <c>Cries.sounds</c>.</summary>
public enum Cry
{
    Hello,

    /// <summary>For whoever thinks along with the child.</summary>
    Wonder,

    /// <summary>Something has gone wrong in the story. Not for mistakes of the child: it hears their reason then.</summary>
    OhNo,
    Joy,
    Yummy,
    Thanks,
    Bye,
}

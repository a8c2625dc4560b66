namespace Tovana.Common.Script.BaseFramework.Lecture.Addressable.Sound;

/// <summary>The sounds of a lecture by their keys.</summary>
public sealed record SoundTable(IReadOnlyList<AddressableSoundInfo> addressableSoundInfos);

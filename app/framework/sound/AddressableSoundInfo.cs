namespace Tovana.Common.Script.BaseFramework.Lecture.Addressable.Sound;

/// <summary>What a sound key stands for: a clip's address, how loud it is, and on which channel it plays.</summary>
public sealed record AddressableSoundInfo(string soundKey, string addressableKey, float volume = 1, SoundType soundType = SoundType.Narration);

using Tovana.Stock;

namespace Tovana.Common.Script.BaseFramework.Lecture.Addressable.Sound;

/// <summary>What a sound key stands for: a clip's address, how loud it is, on which channel it plays, who speaks, and what is said.</summary>
public sealed record AddressableSoundInfo(string soundKey, string addressableKey, float volume = 1, SoundType soundType = SoundType.Narration, Speaker speaker = Speaker.Narrator, string text = "");

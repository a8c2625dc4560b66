namespace Tovana.Modules.Common.Trovik;

/// <summary>Somebody who plays a part.</summary>
public sealed class Trovik_Character : Component, Trovik_IActorable
{
    /// <summary>By this name talks and the script call it.</summary>
    public string key = "";

    SequenceLayer Trovik_IActorable.SequenceLayer => SequenceLayer.Character;

    string Trovik_IActorable.SequenceTag => key;

    public void OnReset() => this.OnActive(false);
}

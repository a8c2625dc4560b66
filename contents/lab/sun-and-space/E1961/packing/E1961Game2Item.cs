namespace Tovana.Contents.Exp.E1961;

/// <summary>A part of the house on the moon that can be packed.</summary>
public sealed class E1961Game2Item : LoosePiece
{
    private static readonly string[] s_lines =
    [
        E1961_SoundKey.Mini11, E1961_SoundKey.Mini12, E1961_SoundKey.Mini17, E1961_SoundKey.Mini15, E1961_SoundKey.Mini16, E1961_SoundKey.Mini18, E1961_SoundKey.Mini19, E1961_SoundKey.Mini20,
    ];

    public MoonModule module = null!;

    /// <summary>Air and power: nobody can live without them.</summary>
    public bool IsEssential => module == MoonModule.Home || module == MoonModule.SolarPanels;

    /// <summary>The key of what is told about it.</summary>
    public string Line => s_lines[module.Number];

    /// <summary>Whether that has been told.</summary>
    public bool IsTold { get; set; }
}

namespace Tovana.Modules.Coloring;

/// <summary>What all lectures with an easel have in their sound tables.</summary>
internal static class EaselSounds
{
    public const string mn629_picture2 = "mn629_picture2", mn618_cutobject_2 = "mn618_cutobject_2", mo618_up_2 = "mo618_up_2", mo618_brush_3 = "mo618_brush_3", c0361_12_blockfail = "c0361_12_blockfail",
        mn607_07_marimba = "mn607_07_marimba", mn401_02_stageclear = "mn401_02_stageclear", MN412_object_appear_1 = "MN412_object_appear_1";

    /// <summary>The greeting, the task, the task of later pictures, the word for whoever paints a piece twice, and the praise at the end.</summary>
    public const string kr_mn629_na2_03 = "kr_mn629_na2_03", kr_mn629_na2_04 = "kr_mn629_na2_04", NextPicture = "NextPicture", Painted = "Painted", kr_mn629_na2_05 = "kr_mn629_na2_05";
}

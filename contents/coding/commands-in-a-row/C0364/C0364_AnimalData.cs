namespace Tovana.Contents.Coding.C0364;

/// <summary>One of the seven animals: where the questions lead to it, where it lives, and what is said of it.</summary>
/// <param name="GoalIndex">Its leaf of the <see cref="QuestionTree"/>.</param>
/// <param name="Is">The key of its name.</param>
/// <param name="Closing">The key of what is remarkable about it.</param>
public sealed record C0364_AnimalData(EAnimalType AnimalType, string Name, int GoalIndex, Backdrop Home, string Is, string Closing)
{
    public static IReadOnlyList<C0364_AnimalData> All { get; } =
    [
        new(EAnimalType.ElephantSeal, "elephant seal", 8, Backdrops.IceFloes, C0364_SoundKey.kr_c0364_po_18, C0364_SoundKey.kr_c0364_po_26),
        new(EAnimalType.HarpSeal, "harp seal", 9, Backdrops.IceFloes, C0364_SoundKey.kr_c0364_po_17, C0364_SoundKey.kr_c0364_po_25),
        new(EAnimalType.Narwhal, "narwhal", 10, Backdrops.UnderWater, C0364_SoundKey.kr_c0364_po_19, C0364_SoundKey.kr_c0364_po_27),
        new(EAnimalType.Grampus, "orca", 11, Backdrops.UnderWater, C0364_SoundKey.kr_c0364_po_20, C0364_SoundKey.kr_c0364_po_28),
        new(EAnimalType.SnowyOwl, "snowy owl", 6, Backdrops.SnowField, C0364_SoundKey.kr_c0364_po_21, C0364_SoundKey.kr_c0364_po_28),
        new(EAnimalType.Reindeer, "reindeer", 14, Backdrops.SnowField, C0364_SoundKey.kr_c0364_po_22, C0364_SoundKey.kr_c0364_po_27),
        new(EAnimalType.ArcticFox, "arctic fox", 15, Backdrops.SnowField, C0364_SoundKey.kr_c0364_po_23, C0364_SoundKey.kr_c0364_po_25),
    ];

    public SkeletonData Figure => Animals.Get(Name);
}

namespace Tovana.Contents.Coding.C1261;

/// <summary>Ten dogs and cats, and what is said of them.</summary>
internal static class Pets
{
    /// <summary>The only one that the robot has seen at first.</summary>
    public const string InPhoto = "dog";

    /// <summary>The one in the park, whom it doesn't know.</summary>
    public const string InPark = "spotted dog";

    private static readonly string[] s_meows = [C1261_SoundKey.c1261_cat, C1261_SoundKey.mn403_07_cat, C1261_SoundKey.e0263_10_cat];

    /// <param name="Says">What the robot sees on its card.</param>
    /// <param name="Reason">Why it doesn't belong to the others.</param>
    /// <param name="InPark">What is said when it is taken for a dog.</param>
    public sealed record Pet(PetKind Kind, string Name, string Says, string Reason, string InPark = "");

    public static IReadOnlyList<Pet> All { get; } =
    [
        new(PetKind.Dog, InPhoto, C1261_SoundKey.Dog, C1261_SoundKey.NoCatDog),
        new(PetKind.Dog, "fluffy dog", C1261_SoundKey.FluffyDog, C1261_SoundKey.NoCatFluffyDog),
        new(PetKind.Dog, "long-haired dog", C1261_SoundKey.LongHairedDog, C1261_SoundKey.NoCatLongHairedDog),
        new(PetKind.Dog, "bearded dog", C1261_SoundKey.BeardedDog, C1261_SoundKey.NoCatBeardedDog),
        new(PetKind.Dog, InPark, C1261_SoundKey.SpottedDog, C1261_SoundKey.NoCatSpottedDog),
        new(PetKind.Cat, "black cat", C1261_SoundKey.Black, C1261_SoundKey.NoDogBlack, C1261_SoundKey.BlackCat),
        new(PetKind.Cat, "long-haired cat", C1261_SoundKey.LongHaired, C1261_SoundKey.NoDogLongHaired, C1261_SoundKey.LongHairedCat),
        new(PetKind.Cat, "striped cat", C1261_SoundKey.Striped, C1261_SoundKey.NoDogStriped, C1261_SoundKey.StripedCat),
        new(PetKind.Cat, "spotted cat", C1261_SoundKey.Spotted, C1261_SoundKey.NoDogSpotted, C1261_SoundKey.SpottedCat),
        new(PetKind.Cat, "cream cat", C1261_SoundKey.Cream, C1261_SoundKey.NoDogCream, C1261_SoundKey.CreamCat),
    ];

    public static Picture Photo(string name) => Animals.Get(name).ToPicture();

    /// <summary>Barks, or says meow, each time in another voice.</summary>
    /// <param name="times">How many cats were heard before.</param>
    public static void Call(this SkeletonRenderer pet, PetKind kind, int times = 0)
    {
        SoundLoader.PlaySfxFromKey(kind == PetKind.Dog ? C1261_SoundKey.Bark : s_meows[times % s_meows.Length]);
        pet.State.PlayOnce("greeting");
    }
}

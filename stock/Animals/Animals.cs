namespace Tovana.Stock;

/// <summary>Animals as they are in nature: on four legs, with wings, fins or six feet. Those of <see cref="Guests"/> walk on two legs and talk.</summary>
public static class Animals
{
    private static readonly FigureShelf<Animal> s_shelf =
        new("animal", [.. Beasts.All, .. Horses.All, .. Flock.All, .. Dogs.All, .. Cats.All, .. Dinosaurs.All, .. Birds.All, .. Hens.All, .. SeaAnimals.All, .. SeaHorses.All, .. ArcticAnimals.All, .. WhaleSharks.All, .. Insects.All], static (animal, name) => animal.Make(name));

    public static IEnumerable<string> Names => s_shelf.Names;

    /// <summary>Twenty insects, no two alike.</summary>
    public static IReadOnlyList<string> Bugs { get; } = [.. Insects.All.Keys];

    /// <summary>The animal of this name: "dog", "penguin", "whale", "ladybug". It looks to the right.</summary>
    public static SkeletonData Get(string name) => s_shelf.Get(name);

    /// <summary>
    /// A dog, a cat, a cow, a turtle or a ladybug without marks of its own. The skins "pattern01" to "pattern09" give it so many spots, and the first one takes them away.
    /// </summary>
    public static SkeletonData Spotted(string name) => SpottedAnimals.Get(name);
}

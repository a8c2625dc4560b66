using Tovana.Contents.Logic.LC401;

namespace Tovana.Contents.Logic.LC601;

/// <summary>The slide again. What those who slide together have in common can't be seen; one has to know it.</summary>
public sealed class LC601Scene : LC401Scene
{
    protected override IReadOnlyList<SlideRound> Rounds =>
    [
        new(Backdrops.Lido, Colors.Red, LC601_SoundKey.children_hi, LC601_SoundKey.children, LC601_SoundKey.children_smile,
            [Guest("girl"), Guest("boy"), Guest("child")],
            SlideFriend.Dressed("girl", "with red hair", static look => look with { Hair = Color.Rgb(0xE0703C), Shirt = Colors.Green, Trousers = Colors.Purple }),
            Guest("grandfather", LC601_SoundKey.grandfather), Guest("mother", LC601_SoundKey.mother)),
        new(Backdrops.Orchard, Colors.Purple, LC601_SoundKey.pets_hi, LC601_SoundKey.pets, LC601_SoundKey.pets_smile,
            [Guest("dog"), Guest("cat"), Guest("hamster")],
            Guest("rabbit"), Guest("lion", LC601_SoundKey.lion), Guest("polar bear", LC601_SoundKey.polar_bear)),
        new(Backdrops.Street.In(Season.Autumn), Colors.Green, LC601_SoundKey.grown_hi, LC601_SoundKey.grown, LC601_SoundKey.grown_smile,
            [Guest("father"), Guest("grandmother"), Guest("mother")],
            Guest("uncle"), Guest("baby", LC601_SoundKey.baby), Guest("boy", LC601_SoundKey.boy)),
        new(Backdrops.Castle.At(Daytime.Evening), Colors.Orange, LC601_SoundKey.tales_hi, LC601_SoundKey.tales, LC601_SoundKey.tales_smile,
            [Guest("princess"), Guest("dwarf"), Guest("witch")],
            Guest("fairy"), Guest("shopkeeper", LC601_SoundKey.cook), Guest("teacher", LC601_SoundKey.teacher)),
        new(Backdrops.SnowField.At(Daytime.Night), Colors.Yellow, LC601_SoundKey.monsters_hi, LC601_SoundKey.monsters, LC601_SoundKey.monsters_smile,
            [new(Monsters.All[0]), new(Monsters.All[1]), new(Monsters.All[7])],
            new(Monsters.All[2]), Guest("mouse", LC601_SoundKey.mouse), Guest("cow", LC601_SoundKey.cow)),
    ];

    private static SlideFriend Guest(string name, string reason = "") => new(Guests.Get(name), null, reason);
}

namespace Tovana.Contents.Logic.LM607;

/// <summary>Somebody with a toy of its own.</summary>
/// <param name="Enjoy">Said while it plays.</param>
/// <param name="Fail">Said when it is given something else.</param>
public sealed record Player(SkeletonData Who, Toy Toy, string Enjoy, string Fail)
{
    public static Player Woman0 { get; } = new(Guests.Get("girl"), Toys.Book, LM607_SoundKey.enjoyList_0, LM607_SoundKey.failList_0);
    public static Player Man0 { get; } = new(Guests.Get("boy"), Toys.Doll, LM607_SoundKey.enjoyList_1, LM607_SoundKey.failList_1);
    public static Player Vezo { get; } = new(Cast.Vezo, Toys.Ring, LM607_SoundKey.enjoyList_2, LM607_SoundKey.failList_2);
    public static Player Dozo { get; } = new(Cast.Dozo, Toys.Car, LM607_SoundKey.enjoyList_3, LM607_SoundKey.failList_3);
    public static Player ZeroDavi { get; } = new(Cast.Zerodavi, Toys.Helicopter, LM607_SoundKey.enjoyList_4, LM607_SoundKey.failList_4);
    public static Player Vovev { get; } = new(Cast.Vovev, Toys.Xylophone, LM607_SoundKey.enjoyList_5, LM607_SoundKey.failList_5);
    public static Player Vezez { get; } = new(Cast.Vezez, Toys.Ball, LM607_SoundKey.enjoyList_6, LM607_SoundKey.failList_6);
    public static Player Bimo { get; } = new(Cast.Bimo, Toys.Airplane, LM607_SoundKey.enjoyList_7, LM607_SoundKey.failList_7);
    public static Player Woman1 { get; } = new(Guests.Get("grandmother"), Toys.Drum, LM607_SoundKey.enjoyList_8, LM607_SoundKey.failList_8);
    public static Player Man1 { get; } = new(Guests.Get("grandfather"), Toys.SoccerBall, LM607_SoundKey.enjoyList_9, LM607_SoundKey.failList_9);
    public static Player Man2 { get; } = new(Guests.Get("robot"), Toys.Dino, LM607_SoundKey.enjoyList_10, LM607_SoundKey.failList_10);
}

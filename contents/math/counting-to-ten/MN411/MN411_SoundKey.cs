namespace Tovana.Contents.Math.MN411.Scripts;

public static partial class MN411_SoundKey
{
    /// <summary>What is heard from a toy.</summary>
    public static string VoiceOf(string toy) => toy switch
    {
        "dinosaur" => mn411_tappingtoys_5_dinosaur,
        "dog" => mn411_tappingtoys_5_dog,
        "turtle" => mn411_tappingtoys_5_turtle,
        "cat" => mn411_tappingtoys_5_cat,
        "rabbit" => mn411_tappingtoys_5_rabbit,
        "duck" => mn411_tappingtoys_5_duck,
        "lion" => mn411_tappingtoys_5_lion,
        "mouse" => mn411_tappingtoys_5_mouse,
        "elephant" => mn411_tappingtoys_5_elephant,
        "frog" => mn411_tappingtoys_5_frog,
        "bear" => mn411_tappingtoys_5_bear,
        "chick" => mn411_tappingtoys_5_chick,
        "pig" => mn411_tappingtoys_5_pig,
        "owl" => mn411_tappingtoys_5_owl,
        "tiger" => mn411_tappingtoys_5_tiger,
        "sheep" => mn411_tappingtoys_5_sheep,
        "wolf" => mn411_tappingtoys_5_wolf,
        "chicken" => mn411_tappingtoys_5_chicken,
        "cow" => mn411_tappingtoys_5_cow,
        "horse" => mn411_tappingtoys_5_horse,
        _ => mn411_tappingtoys_5,
    };
}

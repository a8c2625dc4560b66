namespace Tovana.Lobby.HomeMain.Views.CurriculumView;

/// <summary>What a friend does with a reward.</summary>
/// <param name="Animations">How it moves, one after the other.</param>
/// <param name="Sounds">What is heard, and after how many seconds.</param>
/// <param name="IsHeld">Whether it takes the thing into its hand.</param>
internal sealed record RewardPlay(string[] Animations, (float Time, string Key)[] Sounds, bool IsHeld = true)
{
    /// <summary>How a friend is glad when it has eaten all up.</summary>
    public const string Cheer = "clear";

    private static readonly Dictionary<string, RewardPlay> s_all = new()
    {
        ["apple"] = Eat("t0003_05_appleall_02_bite"),
        ["cake"] = Eat(),
        ["carrot"] = Eat("t0003_08_carrotbite"),
        ["donut"] = Eat(),
        ["grape"] = Eat(),
        ["icecream"] = Eat(),
        ["muffin"] = Eat(),
        ["watermelon"] = Eat("t0003_05_appleall_02_bite"),
        ["balloon"] = new(["jump", "jump", "smile"], [(0.3f, "t0003_16_jump"), (1.4f, "t0003_16_jump")]),
        ["bubble"] = new(["surprise", "smile"], [(0.2f, "t0003_15_smallbubbles"), (1, "t0003_25_bigbubble")]),
        ["flower"] = new(["curious", "smile"], [(0.9f, "t0003_13_kkomiflower_02")]),
        ["guitar"] = new(["dance", "dance"], [(0.2f, "t0003_19_guitar"), (1.5f, "t0003_20_guitar01"), (2.8f, "t0003_21_guitar02")]),
        ["trumpet"] = new(["talk", "dance"], [(0.3f, "t0003_23_trumpet02"), (1.8f, "t0003_12_trumpetfail02_02")]),
        ["tent"] = new(["sleep", "sleep"], [(0.4f, "t0003_26_blow01")], IsHeld: false),
    };

    public static RewardPlay Of(string reward) => s_all.GetValueOrDefault(reward, s_all["balloon"]);

    private static RewardPlay Eat(string key = "mm401_08_eat") => new(["eat", "eat", Cheer], [(0.3f, key), (1.2f, key), (2.1f, key)]);
}

namespace Tovana.Contents.Coding.C1265;

/// <summary>A model wears a T-shirt in each colour that the child says.</summary>
public sealed class C1265_Phase3_5 : C1265_SpokenGame
{
    /// <summary>What can be said, each word with its colour.</summary>
    public static IReadOnlyList<(string Word, Color Color)> Clothes { get; } =
        [("red", Colors.Red), ("orange", Colors.Orange), ("yellow", Colors.Yellow), ("green", Colors.Green), ("blue", Colors.Blue), ("purple", Colors.Purple), ("black", Colors.Ink)];

    /// <summary>What a child says who names the color it wants.</summary>
    public static IReadOnlyList<string> Wishes { get; } = ["I want {0}", "I want a {0} one", "the {0} one", "make it {0}", "a {0} T-shirt", "it should be {0}", "I like {0}"];

    private const float LeaveSeconds = 1, RestSeconds = 0.5f;

    public SkeletonRenderer model = null!;

    /// <summary>Brings the model, and leaves the child alone with her.</summary>
    public SkeletonRenderer jake = null!;
    public Vector2 jakeShown, jakeHidden;
    public Garment tshirt = null!;

    /// <summary>Glitters when the clothes change.</summary>
    public ParticleSystem glitter = null!;

    protected override bool ExplainsFirst => true;

    protected override (string Ask, string Touch, string What) Lines => (C1265_SoundKey.kr_c1265_na3_48, C1265_SoundKey.TouchColor, C1265_SoundKey.kr_c1265_na3_49);

    protected override string ShowLine => C1265_SoundKey.kr_c1265_na3_47;

    protected override IReadOnlyList<string> Sentences => Wishes;

    protected override async Task Introduce()
    {
        tshirt.PutOn(model.Skeleton, Color.White);
        jake.Node.LocalPosition = new(jakeShown, 0);
        await base.Introduce();
        model.State.Set(0, "greeting", loop: true);
        await Say(C1265_SoundKey.kr_c1265_na3_46);
        model.State.Set(0, "idle", loop: true);
        await Pause(RestSeconds);
        await jake.Node.MoveLocalTo(jakeHidden, LeaveSeconds).Finished(Visit);
        await Pause(RestSeconds);
    }

    protected override async Task Obey(string word)
    {
        SoundLoader.PlaySfxFromKey(C1265_SoundKey.c0761_cloth5_5);
        glitter.PlayOnce(model.Node.Position + new Vector3(0, model.Bounds.Height / 3, 0));
        tshirt.PutOn(model.Skeleton, Clothes.First(one => one.Word == word).Color);
        await Pause(model.State.PlayOnce("turn").Duration);
        await Say(HasPlayed ? "" : C1265_SoundKey.Dressed);
    }
}

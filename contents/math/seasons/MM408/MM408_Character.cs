namespace Tovana.Contents.Math.MM408;

/// <summary>Somebody on a hot day: hot on dry ground with empty hands, cool with anything in hand or in the water, and also when carried over it.</summary>
public sealed class MM408_Character : ItemFriend
{
    private static readonly Picture s_sweat = Pictures.Get("sweat droplets");

    /// <summary>What is heard of a friend who is hot, and of one who is cool.</summary>
    public string hotSound = "", coolSound = "";

    private bool? _looksCool;

    private bool IsCool => Item is not null || IsOverWater;

    /// <summary>Whoever still speaks is not interrupted.</summary>
    public void PlaySound() => SoundLoader.PlayFromKeyIfNonePlaying(IsCool ? coolSound : hotSound);

    protected override void Dress(bool isInWater)
    {
        base.Dress(isInWater);
        _looksCool = null;
    }

    protected override void OnUpdate()
    {
        base.OnUpdate();
        if (_looksCool == IsCool)
            return;
        _looksCool = IsCool;
        Figure.Feel(IsCool ? Mood.Glad : Mood.Tired);
        if (Item is null)
            Figure.Put(Fit.Eyes, IsCool ? null : s_sweat, 70, new(112, 62));
    }
}

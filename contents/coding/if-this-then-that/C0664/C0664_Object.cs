namespace Tovana.Contents.Coding.C0664;

/// <summary>A window of the tower. Who lives behind it is happy when one can look out again.</summary>
public sealed class C0664_Object : Component
{
    /// <summary>As it is at first.</summary>
    public C0664WindowState initState;

    public GlassCoat coat = null!;

    public SkeletonRenderer? friend;

    public ParticleSystem sparkle = null!;

    public enum C0664WindowState
    {
        /// <summary>Needs the wiper.</summary>
        Damp,

        /// <summary>Needs the spray, then the wiper.</summary>
        Stain,

        /// <summary>Full of foam: needs the wiper.</summary>
        Bubble,

        Clear,
    }

    public C0664WindowState CurrentState
    {
        get;
        set
        {
            field = value;
            coat.Show(TowerPictures.Coat(value));
            if (value != C0664WindowState.Clear || initState == C0664WindowState.Clear)
                return;
            SoundLoader.PlayFromKey(C0664_SoundKey.StepClear);
            sparkle.PlayOnce(Node.Position);
            friend?.State.Set(0, "greeting", loop: true);
        }
    }

    public void InitState()
    {
        CurrentState = initState;
        friend?.State.Set(0, "idle", loop: true);
    }

    protected override void OnCreate() => InitState();
}

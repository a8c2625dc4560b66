namespace Tovana.Modules.Common.Selk;

/// <summary>Changes particles that are there already.</summary>
public static class ParticleSystemUtility
{
    public static void SetScale(ParticleSystem? ps, float scale)
    {
        foreach (var system in Systems(ps, Among.Active))
            system.Node.LocalScale = new Vector3(scale);
    }

    /// <summary>Lifts the system and everything below it by this many steps.</summary>
    public static void AddSortingOrder(ParticleSystem? ps, int addValue)
    {
        foreach (var renderer in ps.Alive() ? ps.Node.FindAll<Renderer>(Among.Active) : [])
            renderer.SortingOrder += addValue;
    }

    /// <summary>Lets the node go with the last of its particles.</summary>
    public static void SetDestroyOnStop(ParticleSystem? ps)
    {
        SetLoop(ps, false);
        if (ps.Alive())
            ps.DestroysNode = true;
    }

    /// <summary>What plays for ever ends then.</summary>
    public static void SetLoop(ParticleSystem? ps, bool enable)
    {
        foreach (var system in Systems(ps, Among.All))
        {
            if (system.Settings is not { } settings || settings.Loops == enable)
                continue;
            system.Settings = settings with { Loops = enable };
            if (!enable)
                system.Stop(withChildren: false);
        }
    }

    public static void SetPlayOnce(ParticleSystem? ps) => SetLoop(ps, false);

    public static void SetPlaySpeed(ParticleSystem? ps, float speed)
    {
        if (ps.Alive())
            ps.Pace = speed;
    }

    private static IEnumerable<ParticleSystem> Systems(ParticleSystem? ps, Among among) => ps.Alive() ? ps.Node.FindAll<ParticleSystem>(among) : [];
}

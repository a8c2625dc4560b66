using System.Reflection;

namespace Tovana.Modules.Ulvi.Common.FieldObjectBinder;

/// <summary>Fields that find their things in the scene by themselves.</summary>
public abstract class UlviFieldObjectBinder
{
    private const BindingFlags Own = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic;

    /// <summary>Lets all such fields of a component find what is at its node and below it.</summary>
    public static void FieldObjectBinding(Component behaviour)
    {
        foreach (var field in behaviour.GetType().GetFields(Own))
            (field.GetValue(behaviour) as UlviFieldObjectBinder)?.Init(behaviour.Node);
    }

    public abstract void Init(Node transform);
}

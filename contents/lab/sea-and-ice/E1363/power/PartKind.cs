namespace Tovana.Contents.Exp.E1363;

/// <summary>What belongs into the circuit of the house.</summary>
public enum PartKind
{
    Power,
    Switch,
    Sensor,
    Fan,
}
